/*
 * Differs from its windless twin only in the sound it hands to the base class.
 */
namespace Lantern.Graphs;

public sealed class ep4_inside_wind_control() : IndoorAmbience("FX_AMBIENCE_INSIDE_WIND");
