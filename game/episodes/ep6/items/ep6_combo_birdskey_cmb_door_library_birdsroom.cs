namespace Lantern.Graphs;

public sealed class ep6_combo_birdskey_cmb_door_library_birdsroom : ManorKeyGraph
{
    public ep6_combo_birdskey_cmb_door_library_birdsroom() =>
        OnCombine("CMB_DOOR_LIBRARY_BIRDSROOM", () => Unlock("DOOR_LIBRARY_BIRDSROOM", "SFX_SMALL_DOOR_OPEN_KEY_2", isStiff: true));
}
