using System.Numerics;

namespace Lantern.Tests;

/// <summary>What stands still in a room: the name of each thing that is drawn, where it is, and what it looks like.</summary>
sealed class RoomLook
{
    const int Samples = 8;
    const float SecondsBetween = .35f;

    readonly Dictionary<string, string> things;

    RoomLook(Dictionary<string, string> things) => this.things = things;

    /// <summary>It watches for some seconds, and leaves out whatever moves.</summary>
    public static RoomLook Of(Robot player)
    {
        player.AwaitControl();
        var first = Glimpse();
        var moving = new HashSet<string>();
        for (var i = 1; i < Samples; i++)
        {
            player.Rest(SecondsBetween);
            moving.UnionWith(Differences(Glimpse(), first));
        }
        return new(first.Where(thing => !moving.Contains(thing.Key)).ToDictionary()) { Moving = moving };
    }

    HashSet<string> Moving { get; init; } = [];

    /// <summary>Something has changed, or moves that stood still.</summary>
    public bool IsUnlike(RoomLook before) => DifferencesFrom(before) != "" || Moving.Overlaps(before.things.Keys);

    /// <param name="passing">Names that don't count, with blanks between.</param>
    public string DifferencesFrom(RoomLook before, string passing = "") =>
        string.Join(
            '\n',
            Differences(things, before.things)
                .Except(Moving)
                .Except(before.Moving)
                .Except(passing.Split(' '))
                .Order()
                .Select(name => $"{name}: {before.things.GetValueOrDefault(name, "not there")}; now {things.GetValueOrDefault(name, "not there")}")
        );

    static IEnumerable<string> Differences(Dictionary<string, string> one, Dictionary<string, string> other) =>
        one.Keys.Union(other.Keys).Where(name => one.GetValueOrDefault(name) != other.GetValueOrDefault(name));

    static Dictionary<string, string> Glimpse() =>
        World
            .Current.FindAll<SpriteRenderer>()
            .Where(static picture => Visibility.IsDrawn(picture) && !GoesAlong(picture.Object))
            .GroupBy(NameOf, Describe)
            .ToDictionary(looks => looks.Key, looks => string.Join(", ", looks.Order()));

    /// <summary>With somebody or the pointer, and so is elsewhere at each visit.</summary>
    static bool GoesAlong(SceneObject thing) =>
        thing.GetAbove<Character>() != null || thing.Get<Lamplight>() != null || thing.Get<WaterImage>() != null || thing.GetAbove<Icon>() != null;

    static string NameOf(SpriteRenderer picture) => picture.Object.Above().Select(above => above.Name).FirstOrDefault(name => name != "", "nameless");

    static string Describe(SpriteRenderer picture)
    {
        var (at, size) = (picture.Bounds.Center, picture.Bounds.Size);
        var clip = picture.Get<Animator>()?.ClipOn();
        return FormattableString.Invariant($"{size.X:0.0} x {size.Y:0.0} at {at.X:0.0} {at.Y:0.0} {clip}").TrimEnd();
    }
}
