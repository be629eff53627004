namespace Lantern.Graphs;

public sealed class ep5_opening_event_translate_text : CaptionStep;
