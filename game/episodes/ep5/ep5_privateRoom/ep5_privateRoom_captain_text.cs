namespace Lantern.Graphs;

/// <summary>The voyage, in three pictures.</summary>
public sealed class ep5_privateRoom_captain_text : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(Color Captain_Text_Color)
    {
        ShowInventory(false);
        _ = SetAnimatorState("captain-bg-1", "slide1_appear");
        await Delay(7);
        await Tell(Captain_Text_Color, "CAPTAIN_TEXT_01_00", "CAPTAIN_TEXT_01_01", "CAPTAIN_TEXT_01_02");
        await ShowSecond();
        await Delay(3);
        await Tell(Captain_Text_Color, "CAPTAIN_TEXT_02_00", "CAPTAIN_TEXT_02_01", "CAPTAIN_TEXT_02_02");
        _ = ShowThird();
        await Delay(4);
        await Tell(Captain_Text_Color, "CAPTAIN_TEXT_03_00", "CAPTAIN_TEXT_03_01");
        await Finish();
        Raise(Out);
    }

    async Chain Tell(Color color, [Names(Named.Monologue)] params string[] texts)
    {
        foreach (var text in texts)
            await ShowMonologue(text, color: color);
    }

    async Chain ShowSecond()
    {
        MakeVisible("captain-bg-2");
        await SetAnimatorState("captain-bg-2", "slide2_appear");
        _ = SetAnimatorState("captain-bg-1", "slide1_default");
        MakeInvisible("captain-bg-1");
        _ = SetAnimatorState("captain-bg-2", "slide2_loop");
    }

    async Chain ShowThird()
    {
        MakeVisible("captain-bg-3");
        await SetAnimatorState("captain-bg-3", "slide3_appear");
        _ = SetAnimatorState("captain-bg-2", "slide2_default");
        MakeInvisible("captain-bg-2");
        _ = SetAnimatorState("captain-bg-3", "slide3_loop");
    }

    async Chain Finish()
    {
        await Delay(2);
        _ = SetAnimatorState("captain-bg-3", "slide3_disappear");
        await Delay(1);
        PlaySong("SILENCE", false);
        await Delay(.5f);
        MakeInvisible("captain-bg-3");
        await Delay(3);
        ShowInventory(true);
    }
}
