/*
 * Builds the scene in one pass: camera and ground, stage, speakers with their notes, dancers with
 * their pads and tomatoes, then the level and the hands that press the pads. The helpers return
 * components that are handed on as required members, so the order matters: pads take their lane
 * from the speakers, the level takes both dancers, and the hands need the level. Places are in
 * world units from the middle, and ToForward gives each side its sign.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>Lays out the club and tunes the song's course.</summary>
internal static class DiscoTemplate
{
    /// <summary>
    /// PadPlace serves twice, for where a pad lies and for how far a speaker sends its notes, so
    /// the two can't drift apart.
    /// </summary>
    private const float PadPlace = 7.5f, PadRadius = 1, PadSize = 2, NoteSize = 1.5f, SpeakerSize = 2.5f, ConeSize = 1.75f, BallSize = 2;
    private const float DancerPlace = 4.55f, DancerSize = 4.1f, FacePlace = .7f, SplatSize = 1.7f, TomatoSize = 1.2f, RecordPlace = 8.65f, RecordSize = 2.5f, ScoreSize = .9f;
    /// <summary>
    /// Notes is the stock for one colour of one speaker. The orders decide what covers what: notes
    /// pass over the pads (10 over 0) and come out from under the speaker (15).
    /// </summary>
    private const int Notes = 8, StageOrder = -20, PadOrder = 0, NoteOrder = 10, SpeakerOrder = 15, DancerOrder = 20, TomatoOrder = 40;
    private static readonly Vector2 field = new(11.25f, 20);

    /// <summary>
    /// The tempo climbs by 1 / 55 a second, so it is full after 55 seconds of a song that lasts 72
    /// at normal pitch. Meanwhile a note's flight shrinks from 4 beats, 2 seconds at pitch 1, to 2
    /// beats, about .93 seconds at pitch 1.08.
    /// </summary>
    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Night, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes, .12f);
        game.Show("Stage", Vector2.Zero, DiscoArt.Stage, 100 / DiscoArt.Unit, StageOrder);
        game.Show("Ball", Vector2.Zero, DiscoArt.Ball, BallSize, SpeakerOrder);
        Altoparlante left = AddSpeaker(game, Direzione.Left), right = AddSpeaker(game, Direzione.Right);
        var level = new ControllerDiscoDance
        {
            velocitaAumentoRitmo = 1 / 55f,
            coordinataNotaPersa = 9.6f,
            limitiPitchMusica = new(1, 1.08f),
            noteBeatLimits = new(4, 2),
            musica = game.Add(new AudioSource { Sound = DiscoSong.Song, IsMusic = true, Priority = 10, Volume = .45f }),
            pavimento = AddLights(game, odd: false),
            alternateFloor = AddLights(game, odd: true),
            giocatoreRosso = AddDancer(game, Giocatore.ROSSO, left, right),
            giocatoreBlu = AddDancer(game, Giocatore.BLU, left, right),
            altoparlanteSinistra = left,
            altoparlanteDestra = right,
            differenzaDiPunteggioPerEstremiDifficolta = 20,
            intervalloDifficoltaEasy = new(.5f, .815f),
            intervalloDifficoltaMedium = new(.6f, .9f),
            intervalloDifficoltaHard = new(.7f, 1),
            onlineDifficultyRange = new(.6f, .9f),
        };
        // The dancers are there before the level. That works because they look up their controller
        // only when first asked for it.
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, new(0, -RecordPlace), ScoreSize, DiscoArt.Record, RecordSize);
            AddHands(game, level.Of(side));
        }
    }

    private static void AddHands(GameObject game, GiocatoreDiscoDance dancer)
    {
        HalfField half = HalfField.Add(game, dancer.giocatore, field);
        // The pad's place is turned into the half's own coordinates. In a half that is turned
        // round, the right pad has a negative x, so the sign is dropped before AddSides gets it.
        Vector2 place = half.Transform.ToLocal(dancer.pedanaDestra.Transform.Position).AsVector2();
        (SeatPad left, SeatPad right) = half.AddSides(place with { X = MathF.Abs(place.X) });
        foreach (SeatPad pad in new[] { left, right })
        {
            // Decided by where the pad lies in the world, not by whose left it is: a pad at x
            // -3.45 belongs to the left speaker for both players.
            PedanaDiscoDance plate = dancer.Pad(pad.Transform.Position.X < 0 ? Direzione.Left : Direzione.Right);
            pad.onPress.Wire(plate.Premi);
        }
    }

    private static Altoparlante AddSpeaker(GameObject game, Direzione side)
    {
        // The cone is a child of the speaker and breathes with it. The notes hang under the game,
        // so the speaker's changing scale doesn't reach them.
        GameObject speaker = game.Show($"Speaker {side}", new(side == Direzione.Left ? -DiscoArt.LanePlace : DiscoArt.LanePlace, 0), DiscoArt.Speaker, SpeakerSize, SpeakerOrder);
        return speaker.Add(new Altoparlante
        {
            direzione = side,
            centro = speaker.Show("Cone", Vector2.Zero, DiscoArt.Cone, ConeSize, SpeakerOrder + 1),
            noteRosse = AddNotes(game, Giocatore.ROSSO),
            noteBlu = AddNotes(game, Giocatore.BLU),
            distanza = PadPlace,
        });
    }

    private static NotaDiscoDance[] AddNotes(GameObject game, Giocatore side) => [.. Enumerable.Range(0, Notes).Select(_ =>
    {
        // Inactive means free to Altoparlante, so a note must start that way to be picked at all.
        GameObject note = game.Child($"Note {side}", active: false);
        note.Add(new SpriteRenderer { Picture = DiscoArt.Note(side), Size = NoteSize, Order = NoteOrder });
        return note.Add(new NotaDiscoDance { giocatore = side });
    })];

    private static SpriteGroup AddLights(GameObject game, bool odd) =>
        game.Show("Lights", Vector2.Zero, DiscoArt.Lights(odd), 100 / DiscoArt.Unit, StageOrder + 1).Add<SpriteGroup>();

    /// <summary>
    /// The two marks for the crowd lie at .6 * 11.25 = 6.75, outside the field's half-width of
    /// 5.625, so tomatoes fly in from beyond its edge.
    /// </summary>
    private static GiocatoreDiscoDance AddDancer(GameObject game, Giocatore side, Altoparlante left, Altoparlante right)
    {
        float edge = -side.ToForward();
        GameObject place = game.Child($"Dancer {side}");
        place.Transform.LocalPosition = new(0, edge * DancerPlace, 0);
        place.Transform.LocalAngle = side.ToReadingAngle();
        Figure figure = Figure.Add(place, mood => DiscoArt.Dancer(side, mood), DancerSize, DancerOrder);
        // The splat is a child of the figure and goes along with it, while the face hangs under
        // the dancer's fixed place and gives tomatoes a steady target. Both count FacePlace in the
        // dancer's turned frame, so it points to his head on either side.
        GameObject splat = figure.GameObject.Show("Splat", new(0, FacePlace), DiscoArt.Splat, SplatSize, DancerOrder + 1), face = place.Child("Face");
        splat.SetActive(false);
        face.Transform.LocalPosition = new(0, FacePlace, 0);
        return place.Add(new GiocatoreDiscoDance
        {
            giocatore = side,
            dancer = figure,
            pedanaSinistra = AddPad(game, side, left),
            pedanaDestra = AddPad(game, side, right),
            poolPomodori = game.Child("Tomatoes").Add(new PoolSystem
            {
                modello = tomato => tomato.Add(new SpriteRenderer { Picture = DiscoArt.Tomato, Size = TomatoSize, Order = TomatoOrder }),
                numeroOggetti = 4,
            }),
            puntoPartenzaPomodoroSinistra = game.Mark("Crowd", new(-field.X * .6f, edge * (DancerPlace + 2), 0)),
            puntoPartenzaPomodoroDestra = game.Mark("Crowd", new(field.X * .6f, edge * (DancerPlace + 2), 0)),
            puntoArrivoPomodoro = face.Transform,
            velocitaPomodoro = .28f,
            curvaAnimazionePomodoro = CurvaAnimazione.Lineare(),
            stain = splat.Need<SpriteRenderer>(),
        });
    }

    private static PedanaDiscoDance AddPad(GameObject game, Giocatore side, Altoparlante speaker)
    {
        // The lane comes from the speaker and the height from PadPlace, so a note at progress 1
        // lies on the pad's middle.
        GameObject pad = game.Show($"Pad {side}", new(speaker.Transform.LocalPosition.X, -side.ToForward() * PadPlace), DiscoArt.Pad(side), PadSize, PadOrder);
        // The owner isn't set here: GiocatoreDiscoDance gives itself to both pads when it is
        // created.
        return pad.Add(new PedanaDiscoDance { raggioPedana = PadRadius, direzione = speaker.direzione, altoparlanteCorrelato = speaker, shaker = pad.Add(Shaker.OnScreen()) });
    }
}
