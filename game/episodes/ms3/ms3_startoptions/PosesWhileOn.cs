namespace Lantern.Rooms;

/// <summary>While its object is on, somebody holds a pose. Unlike a picture laid over her, she can go on speaking in it.</summary>
public sealed class PosesWhileOn : Behaviour
{
    bool isHeld;

    public required SceneObject Who { get; set; }
    public required string Move { get; set; }

    protected override void Update()
    {
        var isOn = Get<ObjectDeactivable>()!.ObjectEnabled;
        if (isOn != isHeld)
            Who.Get<Animator>()!.Play(isOn ? Move : "Idle");
        isHeld = isOn;
    }
}
