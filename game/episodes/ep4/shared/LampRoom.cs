using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A room whose light goes out at once, and in which he then has to light his lamp. It is one view wide.</summary>
public abstract class LampRoom : RoomScene
{
    /// <summary>All that is seen meanwhile: a match, and the wick that it is held to.</summary>
    /// <param name="seconds">From the first black picture to the room by lamplight.</param>
    protected void MatchInTheDark(float seconds)
    {
        var (struck, lit) = (seconds * .3f, seconds * .72f);
        var wick = OverTheDark("", new Cut().Flame.Shape("0,0 ~11,15 0,40 ~-11,15").Pale.Shape("0,5 ~5,13 0,26 ~-5,13"));
        var match = OverTheDark("GFX_MATCH", new Cut().Pale.Line(4, "0,-34 6,0").Flame.Shape("6,-4 ~16,12 6,36 ~-3,12")).NotSaved();
        match
            .State(
                "IsStruck",
                seconds + .4f,
                [
                    .. Enumerable.Range(0, 12).Select(Glow),
                    wick.Cue.Seen(lit, seconds + .4f, .3f).Goes(_ => LampOfPlayer()),
                    match.Cue.Seen(struck, lit + .5f, .1f).Goes(time => LampOfPlayer() + Hand(time)),
                ]
            )
            .Sounds("IsStruck", struck, "FX_MATCH");

        Cue Glow(int ring) =>
            OverTheDark("", new Cut().Flame.Oval(0, 0, 40)).Cue.Fades(time => .022f * Light(time)).Goes(_ => LampOfPlayer()).Grows(_ => 1 + ring * .6f);

        float Light(float time) =>
            .5f * Easing.Between(time, struck, struck + .15f) + .5f * Easing.Between(time, lit, seconds) - Easing.Between(time, seconds, seconds + .4f);

        Vector2 Hand(float time) => Vector2.Lerp(new(70, -130), new(16, -8), Easing.Between(time, struck + .2f, lit));
    }

    static Vector2 LampOfPlayer()
    {
        var feet = GameManager.Instance.Logic.PlayerCharacter.OrNull()?.Object.Position ?? default;
        return new(Scene.View / 2f + feet.X * Sprite.Unit + 28, Scene.Height / 2f - feet.Y * Sprite.Unit - 88);
    }
}
