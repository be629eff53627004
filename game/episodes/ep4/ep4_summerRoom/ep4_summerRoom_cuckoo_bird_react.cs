namespace Lantern.Graphs;

public sealed class ep4_summerRoom_cuckoo_bird_react()
    : PickUpFromFloor("INV_WOODENBIRD_OPEN", "scn_cuckooclock_nobird", "INT_CUCKOO_BIRD", "scn_cuckooclock_nobird");
