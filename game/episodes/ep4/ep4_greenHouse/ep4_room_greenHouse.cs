namespace Lantern.Graphs;

/// <summary>The lamp shows the statues and the vitriol. Whoever stays two minutes without it finds a secret.</summary>
public sealed class ep4_room_greenHouse : Ep4LampRoomGraph
{
    public ep4_room_greenHouse()
    {
        OnRoom(AwakeByLamp, Start, () => ExitLeavingBehind("FX_STATUES"), GiveDebugItems);
        OnCustomEvent("DARKNESS_CONTROLLER", () => HasLamp ? LightUp() : WaitInTheDark());
    }

    async Chain Start()
    {
        SendCustomEvent("DARKNESS_CONTROLLER");
        PlaySound("FX_STATUES", loop: true);
        if (HasLamp)
            EnableObjects("trigger_statues", "INT_GLASS", "INT_STATUE1", "INT_STATUE2");
        RoomStartDone();
    }

    async Chain LightUp()
    {
        DisableObjects("darkness-no-lamp", "unlit-floor", "INT_GREENHOUSE_DARK");
        if (Once("first_time_vitriol"))
            EnableObjects("INT_VITRIOL", "vitriol");
    }

    async Chain WaitInTheDark()
    {
        EnableObjects("darkness-no-lamp", "unlit-floor", "INT_GREENHOUSE_DARK");
        DisableObjects("INT_VITRIOL", "vitriol");
        await Delay(120);
        GraphDebug.Log("\"ACHIEVEMENT 19/20\"");
        PlaySound("FX_GREENHOUSE_SECRET");
        SecretFound("SECRET_4_1");
    }
}
