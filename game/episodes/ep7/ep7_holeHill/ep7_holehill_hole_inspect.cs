namespace Lantern.Graphs;

/// <summary>He looks down the hole. If he does so often enough in one visit, it answers.</summary>
public sealed class ep7_holehill_hole_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";
    public float Pre_image_delay;
    public float Post_image_delay;
    public float COUNTS;
    public required SceneObject Sprite;

    public ep7_holehill_hole_inspect() => OnInspect(LookDown);

    async Chain LookDown()
    {
        ShowInventory(false);
        CutsceneStart();
        HoldUp(Sprite);
        await Delay(Pre_image_delay);
        await (Answers() ? Listen() : Think(Sentence));
        ShowInventory(false);
        await PutAway(Sprite, after: Post_image_delay);
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }

    bool Answers()
    {
        if (FlagBoolCheck("WEIRD_SOUND_DONE"))
            return false;
        FlagNumberSet("HOLE_WEIRD_SOUND_COUNT", FlagNumberGet("HOLE_WEIRD_SOUND_COUNT") + 1);
        return FlagNumberCheck("HOLE_WEIRD_SOUND_COUNT", COUNTS).EqualTo;
    }

    async Chain Listen()
    {
        FlagBoolSet("WEIRD_SOUND_DONE", true);
        StatBoolSet("SECRET_06", true);
        var ended = PlaySoundToEnd("SFX_WEIRD_SOUND");
        _ = SetAnimatorState(Sprite, "Answers");
        _ = ShowCaptions();
        await ended;
        _ = HideTextLabel("hole-voices", Post_image_delay);
    }

    async Chain ShowCaptions()
    {
        await Caption(3, "SFX_SECRET_HOLE_1");
        await Caption(11, "SFX_SECRET_HOLE_2");
        await Caption(10, "SFX_SECRET_HOLE_3");
        await Caption(3, "SFX_SECRET_HOLE_4");
        await Caption(4, "SFX_SECRET_HOLE_5");
    }

    async Chain Caption(float after, [Names(Named.Caption)] string id)
    {
        await Delay(after);
        Whisper("hole-voices", id);
    }
}
