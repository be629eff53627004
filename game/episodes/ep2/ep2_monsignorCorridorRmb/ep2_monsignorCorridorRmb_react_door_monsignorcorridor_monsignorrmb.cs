/*
 * Opens the cell door in two halves of one animation, with the sound and the vanishing of the
 * closed door between them. Then it enables the way through.
 */
namespace Lantern.Graphs;

/// <summary>He has to reach up for the handle of the monsignor's door.</summary>
public sealed class ep2_monsignorCorridorRmb_react_door_monsignorcorridor_monsignorrmb : Graph
{
    public ep2_monsignorCorridorRmb_react_door_monsignorcorridor_monsignorrmb() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("VarazaRmb", "VarazaRmbDoorOpeningPingLeft");
        await Delay(0.4f);
        PlaySound("FX_DOOR_OPEN");
        DisableObject("DoorToMonsignor");
        await Delay(0.2f);
        await PlayCharacterCustomAnimation("VarazaRmb", "VarazaRmbDoorOpeningPongLeft");
        EnableObject("DOOR_MONSIGNORCORRIDORRMB_MONSIGNORRMB");
        // The door has done its work, and is taken away so that it can't be opened twice.
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
