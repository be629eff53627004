/*
 * Opening the drawer shows scn_drawer_open in mid-gesture, gives INV_KITCHENTOOL and exchanges the
 * hotspots, so the tool is given once.
 */
namespace Lantern.Graphs;

/// <summary>In the drawer lies what the grave was dug with.</summary>
public sealed class ep4_basement_drawers_react : Graph
{
    public ep4_basement_drawers_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("VarazaLamp", "PickPing");
        EnableObject("scn_drawer_open");
        // Kept instead of awaited, so that the sound starts along with the sinking arm; the await
        // below still lets the gesture end before he thinks.
        var armSinks = PlayCharacterCustomAnimation("VarazaLamp", "PickPong");
        PlaySound("FX_BASEMENT_DRAWER");
        await armSinks;
        await Think("BASEMENT_DRAWER_OPEN");
        InventoryAddItem("INV_KITCHENTOOL");
        DisableObject("INT_DRAWERS");
        EnableObject("INT_EMPTY_DRAWER");
        CutsceneEnd();
        ReactDone();
    }
}
