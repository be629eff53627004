namespace Lantern.Graphs;

/// <summary>The melody of the sheet ends the visit; four other tunes are only remarked on.</summary>
public sealed class ep8_room_piano : CloseUpGraph
{
    public required SceneObject Floating_text;
    public SceneObject? MONKEY_ISLAND_SECRET;
    public SceneObject? BTTF_SECRET;
    public SceneObject? INDIANA_JONES_SECRET;
    public SceneObject? LULLABY_SECRET;

    public ep8_room_piano()
    {
        OnCustomEvent("PIANO_PUZZLE_SOLVED", Solve);
        OnCustomEvent("PIANO_PUZZLE_MONKEY_ISLAND", () => Remark(MONKEY_ISLAND_SECRET, "MONKEY_ISLAND_SECRET"));
        OnCustomEvent("PIANO_PUZZLE_BTTF", () => Remark(BTTF_SECRET, "BTTF_SECRET"));
        OnCustomEvent("PIANO_PUZZLE_INDIANAJONES", () => Remark(INDIANA_JONES_SECRET, "INDIANA_JONES_SECRET"));
        OnCustomEvent("PIANO_PUZZLE_LULLABY", () => Remark(LULLABY_SECRET, "LULLABY_SECRET"));
    }

    async Chain Solve()
    {
        CutsceneStart();
        FlagBoolSet("PIANO_PUZZLE_SOLVED", true);
        FlagBoolSet("SHOW_SPIDER_SHADOW", true);
        EnableObject("TRG_SHADOW_MAZEMIRROR");
        await Delay(1);
        if (!FlagBoolCheck("MISSED_PIANO_PUZZLE"))
            AchGrant(AchievementIds.ACHIEVEMENT_12);
        LoadRoom("ep8_maze", true);
    }

    async Chain Remark(SceneObject? tune, [Names(Named.Floating)] string text)
    {
        CutsceneStart();
        tune?.Get<PianoPuzzle>()?.Reset();
        await ShowFloatingText(Floating_text, text, 2);
        StatBoolSet("SECRET_10", true);
        CutsceneEnd();
    }
}
