using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Calcio;

/// <summary>The ball is an egg. It rolls, and a hard enough landing in a goal hatches it.</summary>
public sealed class EggLook : Component
{
    public required Transform body { get; init; }
    public required GameObject shell { get; init; }
    public required Rolling rolling { get; init; }
    public required SpriteRenderer hatchling { get; init; }
    public required Func<Giocatore, Picture> hatchlingArt { get; init; }
    public required TrailRenderer trail { get; init; }

    /// <summary>Somebody looks out, in the scorer's colour.</summary>
    public void Hatch(Giocatore scorer)
    {
        shell.SetActive(false);
        hatchling.Picture = hatchlingArt(scorer);
        hatchling.GameObject.SetActive(true);
        VelmaroTween.Punch(hatchling.GameObject, 1.35f, 1, .4f);
        trail.IsEmitting = false;
    }

    /// <summary>A new egg.</summary>
    public void Mend()
    {
        hatchling.GameObject.SetActive(false);
        shell.SetActive(true);
        VelmaroTween.Punch(shell, 1.3f, 1, .3f);
        rolling.Forget();
        trail.Clear();
        trail.IsEmitting = true;
    }

    protected override void LateFrame()
    {
        Vector2 place = body.Position2;
        Transform.Position = new(place, place.Y);
    }
}
