namespace Lantern.Rooms;

/// <summary>A room of the village or the manor.</summary>
public abstract class VillageRoom : RoomScene
{
    protected static QEV_interactive_inspect_Component Says(string thought) => new() { SENTENCE = thought, DoLookAt = true };

    protected static QEV_stat_on_inspect_parapel_Component Counts(string statistic) => new() { StatName = statistic, Value = true };

    /// <summary>Takes the place of a door that the dragon did not use. Like that door, it starts anew at every visit.</summary>
    protected static ObjectBuilder WrongWay(ObjectBuilder spot, string name, string thought = "DRAGON_WRONG_WAY") =>
        spot.Hotspot(name, Says(thought)).Hidden().NotSaved();

    protected ObjectBuilder SoundSource(float x, float y, string name) => Point(x, y, name).AudibleWithin(1800).NotSaved();

    /// <summary>A near view over the room, which a graph switches on.</summary>
    protected ObjectBuilder NearView(Cut look, string name) => Hang(960, 760, look, name).FixedToCamera().NotSaved();

    /// <summary>A near view that a graph fades in and out.</summary>
    protected ObjectBuilder FadingView(Cut look, string name) =>
        NearView(look, name).Fades("Appear", .6f, 0, 1).Fades("Dissappear", .6f, 1, 0).Fades("None", .1f, 0, 0);

    /// <summary>Tells the graphs so, again and again.</summary>
    protected void Every(float seconds, string eventName) =>
        Point(0, 0).State("Idle", new Animation(seconds) { Loops = true }).Raises("Idle", seconds / 2, eventName);

    /// <summary>The dragon as a picture, who runs out at the right.</summary>
    protected ObjectBuilder DragonAt(float x, float y, string name)
    {
        var standing = Ep7Villagers.Dragon.Draw(Pose.Idle);
        Cut[] steps = [.. Enumerable.Range(0, 8).Select(step => Ep7Villagers.Dragon.Draw(Pose.Walk(step / 8f)))];
        return At(x, y, standing, name)
            .Flat()
            .Hidden()
            .NotSaved()
            .State("Idle", .2f, standing)
            .Moves("Moving", 2, Picture.Width + 300 - x, 0, false, [.. steps, .. steps, .. steps])
            .AcceptsItems(name, ("INV_DISH", "DRAGON_WITH_DISH"), ("INV_GONG", "DRAGON_WITH_DISH"))
            .RefusesOthers("DRAGON_WITH_ITEM")
            .WithoutWalking();
    }
}
