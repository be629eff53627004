/*
 * Takes its whole behaviour from CaptionStep and adds nothing to it.
 */
namespace Lantern.Graphs;

public sealed class ep6_opening_event_translate_text : CaptionStep;
