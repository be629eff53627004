/*
 * Ends the vision heard as the crying child, through VisionVanishes's behaviour alone.
 */
namespace Lantern.Graphs;

public sealed class ep2_corridorHpn_trigger_4() : VisionVanishes("FX_ROOM_HIPNOSIS_BABYCRYING", "AnnaBaby", "AnnaLeaving", "INT_DREAM_CRADLE");
