namespace Lantern.Graphs;

/// <summary>He fishes for the ribbon, and the wind is quicker.</summary>
public sealed class ep7_rocksHill_stick_react : HillRibbonGraph
{
    public ep7_rocksHill_stick_react() => OnReact(Fish);

    async Chain Fish()
    {
        CutsceneStart();
        if (Loosen())
        {
            _ = TakeStick();
            await Delay(0.7f);
            var reached = Reach();
            await Delay(1.3f);
            await FlyAway();
            await reached;
            await Think("RIBBON_TO_SHORE");
        }
        CutsceneEnd();
        ReactDone();
    }

    async Chain TakeStick()
    {
        _ = PlayCharacterAnimation("", PickPing);
        await Delay(0.5f);
        MakeInvisible("INT_STICK2_ROCKSHILL");
    }

    async Chain Reach()
    {
        await StartFakeAnimation("fake_zizuvuraz_grab_ribbon_rockshill", "Catch");
        FinishFakeAnimation("fake_zizuvuraz_grab_ribbon_rockshill");
        MakeVisible("INT_STICK2_ROCKSHILL");
        _ = PlayCharacterAnimation("", Idle, Orientation.UpRight, backToIdle: true);
    }
}
