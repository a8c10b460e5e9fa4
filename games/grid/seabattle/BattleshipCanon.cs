/*
 * Shows one side's cannon and the flight of its ball, and tells the caller when the ball lands.
 * Add builds it hidden; Show and Hide frame a turn, and Shoot chains two tweens, first the turning
 * barrel, then the ball. It knows nothing of hits, which are left to the landed callback.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>One side's cannon on its soap dish. It turns to a cell, and the ball flies there in an arc.</summary>
public sealed class BattleshipCanon : Component
{
    private const int Order = 60, BallOrder = 90;
    private const float lookAtAnimationTime = .22f, cannonballAirTime = .42f, Arc = 1.7f, DishSize = .72f, BarrelSize = .95f;
    private GameObject canonBody = null!, cannonball = null!;

    internal static BattleshipCanon Add(GameObject table, Player player, Vector2 place)
    {
        // The ball belongs to the table, not to the cannon, so its flight can be reckoned in the
        // same space as the target.
        GameObject thing = table.Child($"Cannon {player}", active: false), body = thing.Child("Barrel"), ball = table.Child("Ball", active: false);
        thing.Transform.LocalPosition = new(place, 0);
        thing.Add(new SpriteRenderer { Picture = SeaBattleArt.Dish, Size = DishSize, Order = Order });
        thing.Add(Transitions.Snap());
        body.Add(new SpriteRenderer { Picture = SeaBattleArt.Barrel(player), Size = BarrelSize, Order = Order + 1 });
        ball.Add(new SpriteRenderer { Picture = SeaBattleArt.Ball, Size = .4f, Order = BallOrder });
        body.Transform.LocalAngle = player == Player.RED ? 0 : 180;
        return thing.Add(new BattleshipCanon { canonBody = body, cannonball = ball });
    }

    public void Show() => GameObject.Appari();
    public void Hide() => GameObject.Scompari();

    /// <summary>
    /// There is a single ball, so the next shot must wait for landed, which comes after .22 + .42 =
    /// .64 seconds.
    /// </summary>
    public void Shoot(Vector2 target, Action landed)
    {
        Vector2 from = Transform.LocalPosition.AsVector2();
        VelmaroTween.RuotaZ(canonBody, Rotations.AngleOf(target - from), lookAtAnimationTime).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() =>
        {
            Sounds.Cannon.Play(1.1f, .05f, .5f);
            VelmaroTween.Punch(canonBody, new Vector3(1.25f, .75f, 1), .2f);
            cannonball.SetActive(true);
            VelmaroTween.Valore(cannonball, 0f, 1, cannonballAirTime).SetOnUpdate((float t) =>
            {
                // A parabola from 0 over 1 at t = .5 back to 0. At the top the ball is lifted by
                // 1.7 * .4 = .68 and drawn 2.7 times as large, as if nearer to the eye.
                float height = 4 * t * (1 - t);
                cannonball.Transform.LocalPosition = new(Vector2.Lerp(from, target, t) + new Vector2(0, height * Arc * .4f), 0);
                cannonball.Transform.LocalScale = new(1 + height * Arc);
            }).SetOnComplete(() =>
            {
                cannonball.SetActive(false);
                landed();
            });
        });
    }
}
