namespace Lantern.Rooms;

/// <summary>The passage behind the back cloth: boards in fog, with a row of working lights that leads to the right.</summary>
public sealed class ep8_fogPath : Ep8Film
{
    protected override void Build()
    {
        Width = 3400;
        Mood = Moods.Mist;
        Backlight(3200, 380, 1900);
        Floor();
        for (var x = 700; x < 3400; x += 600)
            Hang(x, 0, BareLamp());
        Fog(300, 740, .7f);

        // the sentence is out of sight before he reaches the last area, which fades it once more
        var words = Text(1250, 400, 52, "FT_FOGPATH").NotSaved().Fades("FadeIn", 1.5f, 0, 1).Fades("FadeOut", 1.5f, 1, 0);
        Area("TRG_FOGPATH_ENTER", 620, 120, new ep8_fogpath_trigger_enter_Component { FT_FOGPATH = words, FT_SENTENCE = "FOGPATH_SENTENCE" }).NotSaved();
        Area("TRG_FOGPATH_EXIT", 1900, 120, new ep8_fogpath_trigger_exit_Component()).NotSaved();
        Area("TRG_FOGPATH_END", 2780, 160, new ep8_fogpath_trigger_end_Component { EndWP = Point(3300, 740) }).NotSaved();

        Veil("GFX_FOGPATH_FOG-FINAL1", 3100, new Cut().Pale.Oval(0, 0, 300, 260));
        Veil("GFX_FOGPATH_FOG-FINAL2", 2700, new Cut().Pale.Oval(0, 0, 420, 200));
        Veil("GFX_FOGPATH_FOG-FULL", 2440, new Cut().Pale.Box(-1600, -900, 3200, 1800));

        Spawn<ep8_chapterTitle>(220, 740);
        Runs(new ep8_room_fogpath_Component { SpawnPoints = Spawns });
    }

    void Veil(string name, float x, Cut look) => Hang(x, 560, look, name).OverPeople().NotSaved().Prop!.Opacity = 0;
}
