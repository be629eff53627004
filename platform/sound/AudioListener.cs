namespace Lantern.Platform;

/// <summary>From here the room is heard: on the camera, or on whoever walks.</summary>
public sealed class AudioListener : Behaviour;
