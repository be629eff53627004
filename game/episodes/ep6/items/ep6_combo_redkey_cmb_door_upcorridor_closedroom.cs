namespace Lantern.Graphs;

public sealed class ep6_combo_redkey_cmb_door_upcorridor_closedroom : ManorKeyGraph
{
    public ep6_combo_redkey_cmb_door_upcorridor_closedroom() =>
        OnCombine("CMB_DOOR_UPCORRIDOR_CLOSEDROOM", () => Unlock("DOOR_UPCORRIDOR_CLOSEDROOM", "SFX_SMALL_DOOR_OPEN_KEY"));
}
