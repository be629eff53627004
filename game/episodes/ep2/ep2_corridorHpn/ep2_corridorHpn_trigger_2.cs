/*
 * Ends the vision heard as the rope creak, through VisionVanishes's behaviour alone.
 */
namespace Lantern.Graphs;

public sealed class ep2_corridorHpn_trigger_2() : VisionVanishes("FX_ROOM_HIPNOSIS_ROPECREAK", "Zavavir", "ZavavirLeaving", "INT_DREAM_CHAIR");
