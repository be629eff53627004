namespace Lantern.Graphs;

public sealed class ep6_combo_attickey_door_upcorridor_attic : ManorKeyGraph
{
    public ep6_combo_attickey_door_upcorridor_attic() =>
        OnCombine("CMB_DOOR_UPCORRIDOR_ATTIC", () => Unlock("DOOR_UPCORRIDOR_ATTIC", "SFX_SMALL_DOOR_OPEN_KEY_3"));
}
