namespace Lantern.Graphs;

/// <summary>Plays a movement that only this character has.</summary>
public sealed class Act_PlayCharacterCustomAnimation : CustomAnimationNode;
