/*
 * Shows the booster of the loaded level and passes its bombs on to the booster controller.
 * Initialize runs for each loaded level and hides the whole object if there is no booster to show.
 * The count, the highlight and the visibility are then set from outside. The animal can be lent to
 * another place and must come back through ReturnCharacter.
 */
using Quillster.Mahjong.Game.View.Characters;

namespace Quillster.Mahjong.Game.View;

/// <summary>The level's booster below the board: its animal, the bomb it holds, and how many are left.</summary>
public sealed class LevelBoosterView : BaseView
{
    private Booster? booster;
    private Vector3 home;

    public required CharacterView character { get; init; }
    public required Image bomb { get; init; }
    public required Label counter { get; init; }

    public BoosterName boosterName => booster?.name ?? BoosterName.None;

    public void Initialize(Level level)
    {
        // Lets go of the former booster before the field changes. Otherwise it would go on
        // reporting bombs here, and a booster that comes back in the next level would report each
        // one twice.
        if (booster is not null) booster.OnSpawnBomb -= OnSpawnBomb;
        booster = level.supportsBoosters ? level.booster : null;
        GameObject.SetActive(booster is not null);
        if (booster is null) return;
        GameObject.Name = $"{booster.name}Booster";
        booster.OnSpawnBomb += OnSpawnBomb;
        character.Show(booster);
        bomb.Picture = BoosterArt.Bomb(booster.name);
        SetRemainingCounter(level.userBoosterLevel);
    }

    public void SetRemainingCounter(int count)
    {
        counter.Text = FormattableString.Invariant($"{Math.Max(0, count)}");
        // At 0 or below, bomb and number vanish and only the animal stays.
        foreach (Component part in new Component[] { bomb, counter }) part.GameObject.SetActive(count > 0);
    }

    /// <summary>Its bomb is being aimed.</summary>
    public void SetHighlight(bool highlight)
    {
        // Hides by alpha rather than by switching off, so the active state set by
        // SetRemainingCounter stays as it was.
        bomb.Color = counter.Color = Color.White.WithAlpha(highlight ? 0 : 1);
        character.SetExcited(highlight);
    }

    /// <summary>Lets the animal appear somewhere else for a while.</summary>
    public CharacterView LendCharacter(UiBox place)
    {
        // Only one place is remembered. Lending twice without a return would store the borrowed
        // position, and the animal would not find its way home.
        home = character.Transform.LocalPosition;
        character.Transform.SetParent(place.Transform, keepWorldPose: false);
        character.Transform.LocalPosition = Vector3.Zero;
        return character;
    }

    public void ReturnCharacter(CharacterView lent)
    {
        if (lent != character) throw new InvalidOperationException("Cannot return different character!");
        character.Transform.SetParent(Transform, keepWorldPose: false);
        character.Transform.SetAsFirstSibling();
        character.Transform.LocalPosition = home;
    }

    /// <summary>Animal and bomb come and go together.</summary>
    public void ShowAnimatedBooster(bool show)
    {
        character.GameObject.SetActive(show);
        bomb.GameObject.SetActive(show);
    }

    public void PlayThrow() => character.PlayThrowAnimationClip();

    private static void OnSpawnBomb(Booster booster) => ControllerSingletons.Instance<BoosterController>().OnSpawnBomb(booster);
}
