namespace Lantern.Graphs;

/// <summary>A room from which the cat is heard. Every entry counts, and the first meow is noticed.</summary>
public abstract class Ep1CatRoomGraph : Ep1RoomGraph
{
    bool noticing;

    protected Ep1CatRoomGraph() => Nested<ep1_catMeow>().Out += (_, _) => _ = NoticeCat();

    protected async Chain SpawnAndCount(IReadOnlyList<SceneObject> points, string character = "Varaza", string template = "varaza")
    {
        await SpawnPlayer(points, character, template);
        await Nested<ep1_counting_for_catmeow>().In();
    }

    protected Chain HearCat(string sound) => Nested<ep1_catMeow>().In(sound);

    /// <summary>Runs on every meow; one that comes while a thought about an earlier one is still on screen changes nothing.</summary>
    async Chain NoticeCat()
    {
        if (noticing)
            return;
        noticing = true;
        await RoomIsSeen();
        if (!FlagBoolCheck("CATMEOW_NOTICED"))
        {
            await ThinkInCutscene("CAT_FIRST_TIME");
            FlagBoolSet("CATMEOW_NOTICED", true);
        }
        await FollowCat();
        RoomStartDone();
        noticing = false;
    }

    /// <summary>What else the meow tells him here.</summary>
    protected virtual async Chain FollowCat() { }
}
