namespace Lantern.Graphs;

/// <summary>He lies down in his old bed.</summary>
public sealed class ep2_studentsbedroom_react_bed : Graph
{
    public ep2_studentsbedroom_react_bed() => OnReact(FallAsleep);

    async Chain FallAsleep()
    {
        CutsceneStart();
        PlaySound("FX_ROOM_STUBEDROOM_INBED");
        _ = PlayCharacterCustomAnimation("Varaza", "VarazaGoingToSleep");
        await Delay(2.5f);
        await FadeOut(2);
        LoadRoom("ep2_studentsBedroomNgt", fadeOut: false);
    }
}
