namespace Lantern.Graphs;

public sealed class ep6_combo_picture_cmb_pastor() : ThinkOnCombine("WCMB_PHOTO_PASTOR", "CMB_PASTOR");
