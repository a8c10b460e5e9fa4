using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>
/// Sheet and dice, which follow the turn: the dice always lie before whoever plays. Between people who face each other the whole table
/// turns; otherwise sheet and dice change places.
/// </summary>
public sealed class FiveDiceTable : Component
{
    private const float rotationDuration = .4f, boardChangesDuration = .4f;
    private float slide;

    public required GameObject Sheet { get; init; }
    public required GameObject Dice { get; init; }
    public required Places<(int Row, int Column)> Places { get; init; }

    /// <summary>Shrinks the dice out of sight and back while they change places.</summary>
    public void Face(Player player, Action done)
    {
        float angle = player.ToGiocatore().ToReadingAngle(), from = Transform.LocalAngle;
        float goal = player == Player.BLUE && angle == 0 ? 1 : 0, last = slide;
        if (angle == MathF.Round(MathF.Abs(from)) && goal == slide)
        {
            done();
            return;
        }
        Sounds.Slide.Play();
        if (goal == slide)
        {
            VelmaroTween.Valore(GameObject, angle == 0 ? 180 : 0, angle, rotationDuration).SetCurvaAnimazione(CurvaAnimazione.Smooth())
                .SetOnUpdate((float now) => Transform.LocalAngle = now).SetOnComplete(done);
            return;
        }
        VelmaroTween.Valore(GameObject, 0f, 1, boardChangesDuration).SetOnUpdate((float t) =>
        {
            slide = last + (goal - last) * t * t * (3 - 2 * t);
            Sheet.Transform.LocalPosition = new(0, FiveDiceTemplate.SheetPlace * (1 - 2 * slide), 0);
            Dice.Transform.LocalPosition = new(0, FiveDiceTemplate.DicePlace * (1 - 2 * (t < .5f ? last : goal)), 0);
            Dice.Transform.LocalScale = new((MathF.Cos(t * MathF.Tau) + 1) / 2);
        }).SetOnComplete(() =>
        {
            slide = goal;
            Places.Move(FiveDiceTemplate.Everywhere(isUpsideDown: goal == 1));
            done();
        });
    }
}
