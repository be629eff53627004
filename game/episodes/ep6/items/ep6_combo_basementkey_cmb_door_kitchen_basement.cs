namespace Lantern.Graphs;

public sealed class ep6_combo_basementkey_cmb_door_kitchen_basement : ManorKeyGraph
{
    public ep6_combo_basementkey_cmb_door_kitchen_basement() =>
        OnCombine("CMB_DOOR_KITCHEN_BASEMENT", () => Unlock("DOOR_KITCHEN_BASEMENT", "SFX_SMALL_DOOR_OPEN_KEY"));
}
