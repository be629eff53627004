/*
 * Hands VisionAppears the crying sound, corridor_text_2 and title HIPNOSIS_3; no logic is added.
 */
namespace Lantern.Graphs;

public sealed class ep2_corridorHpn_trigger_3() : VisionAppears("FX_ROOM_HIPNOSIS_BABYCRYING", "corridor_text_2", "HIPNOSIS_3");
