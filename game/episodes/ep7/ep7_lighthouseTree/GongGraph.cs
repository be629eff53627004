/*
 * Runs the reaction to a blow on the gong, from the strike to the opened door. React waits for
 * Strike, then reads the LHKEEPER state once to choose between BeLetIn and a mere thought. Swing
 * and Ring run beside the double's movement, each on its own delay. A subclass can override
 * KeeperNotices to add a step before the window is emptied.
 */
namespace Lantern.Graphs;

/// <summary>He strikes the gong. If the keeper is at his window when the blow ends, the lighthouse is opened.</summary>
public abstract class GongGraph : Graph
{
    protected GongGraph() => OnReact(React);

    protected virtual async Chain KeeperNotices() { }

    async Chain React()
    {
        CutsceneStart();
        if (FlagBoolCheck("LIGHTHOUSE_ENTRANCE_SOLVED"))
            await Think("GONG_REACT_AFTER_SOLVE");
        else
        {
            await Strike();
            await (GetState("LHKEEPER") == "Right" ? BeLetIn() : Think("GONG_UNHEARD"));
        }
        CutsceneEnd();
        ReactDone();
    }

    async Chain Strike()
    {
        var struck = StartFakeAnimation("GFX_GONG_FAKE_ZIZUVURAZ", "zizuvuraz_hit_gong");
        _ = Swing();
        _ = Ring();
        await struck;
        FinishFakeAnimation("GFX_GONG_FAKE_ZIZUVURAZ");
    }

    async Chain Swing()
    {
        await Delay(1.25f);
        await SetAnimatorState("GFX_GONG", "gong-hit");
        _ = SetAnimatorState("GFX_GONG", "idle");
    }

    async Chain Ring()
    {
        await Delay(1.1f);
        PlaySound("SFX_GONG");
    }

    async Chain BeLetIn()
    {
        await KeeperNotices();
        DisableAllChildren("LHKEEPER");
        EnableObject("INT_LHKEEPER_WINDOW_AFTER_SOLVE");
        DoorOpen("DOOR_LIGHTHOUSEEXT_LIGHTHOUSEINT");
        FlagBoolSet("LIGHTHOUSE_ENTRANCE_SOLVED", true);
        PlaySound("SFX_KEEPER_DOWNSTAIRS");
        _ = SetAnimatorState("GFX_KEEPER_LAMP", "GoesDown");
        // Five seconds is the length of GoesDown in ep7_lighthouseTree, so the door is heard once
        // the lamp is down.
        await Delay(5);
        var opened = PlaySoundToEnd("SFX_LIGHTHOUSE_DOOR_OPENS");
        await Delay(1);
        _ = PlayCharacterAnimation("", Idle, Orientation.UpRight);
        await opened;
        await Think("LIGHTHOUSE_DOOR_OPEN");
    }
}
