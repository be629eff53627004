/*
 * Takes its whole behaviour from ReplaceTwoImagesStep and adds nothing to it.
 */
namespace Lantern.Graphs;

public sealed class ep7_opening_event_showimage_hide_two_objects : ReplaceTwoImagesStep;
