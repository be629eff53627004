namespace Lantern.Graphs;

/// <summary>Plays a movement that only this character has.</summary>
[Palette("_QEV/Character", "CHA0 Play Character Custom Animation")]
public sealed class Act_PlayCharacterCustomAnimation : CustomAnimationNode;
