/*
 * Loops its one sound through the base class, which stops it at the room's exit.
 */
namespace Lantern.Graphs;

public sealed class ep4_inside_nowind_control() : IndoorAmbience("FX_AMBIENCE_INSIDE_NOWIND");
