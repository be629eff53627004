/*
 * Hands VisionAppears the rope creak, corridor_text_1 and title HIPNOSIS_2; no logic is added.
 */
namespace Lantern.Graphs;

public sealed class ep2_corridorHpn_trigger_1() : VisionAppears("FX_ROOM_HIPNOSIS_ROPECREAK", "corridor_text_1", "HIPNOSIS_2");
