using System.Numerics;

namespace Lantern.Rooms;

/// <summary>Crows for the animations of a room; no two of them beat their wings in time.</summary>
sealed class Flock(RoomScene room)
{
    const float Beats = 12;
    const float Moment = .05f;

    static readonly Cut[] wings = [FlyingCrow(1), FlyingCrow(.45f), FlyingCrow(-.7f), FlyingCrow(-.25f)];
    static readonly Cut[] standing = [.. Enum.GetValues<Bird>().Select(Crow)];
    static readonly Cut[] waiting = [standing[0], standing[0], standing[(int)Bird.LooksBack], standing[0], standing[(int)Bird.Calls]];
    static readonly Cut[] feeding = [standing[(int)Bird.Pecks], standing[0], standing[(int)Bird.Pecks], standing[(int)Bird.Calls]];

    /// <summary>The same at every visit.</summary>
    readonly Random chance = new(7);

    public float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());

    /// <param name="lands">From then on it sits where its way has brought it.</param>
    public Cue Flies(float size, Func<float, Vector2> way, float lands = float.MaxValue)
    {
        var (phase, fidgets) = (Between(0, 20), Between(.6f, 1.1f));
        return Black(room.Hang(Scene.View / 2f, Scene.Height / 2f, wings[0]), size)
            .Cue.Goes(time => way(MathF.Min(time, lands)))
            .Mirrored(time => GoesLeft(MathF.Min(time, lands - Moment)))
            .Looks(time => time < lands ? Cue.InTurn(wings, time * Beats + phase) : Cue.InTurn(waiting, time * fidgets + phase));

        bool GoesLeft(float time) => way(time + Moment).X < way(time).X - .5f;
    }

    /// <summary>Comes along these places, and stays at the last.</summary>
    public Cue Lands(float size, params (float At, float X, float Y)[] way) => Flies(size, Cue.Through(way), way[^1].At).Seen(way[0].At, fade: .2f);

    /// <summary>Round a place, once in so many seconds.</summary>
    public Cue Circles(float size, float x, float y, float reach, float seconds)
    {
        var (start, tilt) = (Between(0, MathF.Tau), Between(-.35f, .35f));
        var speed = MathF.Tau / seconds * (chance.Next(2) * 2 - 1);
        return Flies(size, time => Round(start + time * speed));

        Vector2 Round(float angle) => new(x + reach * MathF.Cos(angle), y + reach * (.24f * MathF.Sin(angle) + tilt * MathF.Cos(angle)));
    }

    /// <summary>Stands on something and pecks at it.</summary>
    public Cue Feeds(ObjectBuilder crow, float size)
    {
        var (phase, haste) = (Between(0, 20), Between(3, 6));
        return Black(crow, size).Cue.Looks(time => Cue.InTurn(feeding, time * haste + phase));
    }

    static ObjectBuilder Black(ObjectBuilder crow, float size) => crow.Size(size).Tone(.02f).OverPeople();
}
