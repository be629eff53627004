/*
 * Joins two conditions, the flag BATTERY_CHARGED_INSTALLED and the On state of the switch. Throw
 * checks the flag, LightIfOn checks the state, and both go on to Light when the other half is
 * there.
 */
namespace Lantern.Graphs;

/// <summary>The switch. On, with a charged battery, it lights the lamp, whichever came first.</summary>
public sealed class ep7_lightRoom_spotlight_react : Graph
{
    public ep7_lightRoom_spotlight_react()
    {
        OnReact(Throw);
        OnCustomEvent("BATTERY_CHARGED_INSTALLED", LightIfOn);
    }

    async Chain Throw()
    {
        PlaySound("SFX_SWITCH");
        CutsceneStart();
        if (FlagBoolCheck("BATTERY_CHARGED_INSTALLED"))
        {
            await SetState("GFX_BATTERY_SWITCH", "On");
            Light();
            return;
        }
        if (GetState("GFX_BATTERY_SWITCH") == "Off")
            await SetState("GFX_BATTERY_SWITCH", "On");
        else
            _ = SetState("GFX_BATTERY_SWITCH", "Off");
        CutsceneEnd();
        ReactDone();
    }

    async Chain LightIfOn()
    {
        if (GetState("GFX_BATTERY_SWITCH") == "On")
            Light();
    }

    static void Light()
    {
        // Set before the room is loaded, because Arrange in ep7_room_lightRoom looks for this flag
        // to light the lamp.
        FlagBoolSet("SPOTLIGHT_ON", true);
        LoadRoom("ep7_lightRoom", fadeOut: true);
    }
}
