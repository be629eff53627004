using System.Numerics;

namespace Lantern;

/// <summary>A line that the player does not cross unnoticed; whatever he wanted of the one behind it, he does not get.</summary>
public sealed class EP6AlbinoTooClose : Behaviour
{
    EdgeCollider? plane;
    Vector2 point;
    Vector2 normal;

    public DialogActor? albinoActor { get; set; }
    public CombinableObject? albinoCmb { get; set; }

    static LogicManager Logic => GameManager.Instance.Logic;

    protected override void Start()
    {
        plane = Get<EdgeCollider>();
        if (plane is not { Points: [var from, var to, ..] })
            return;
        point = Flat(Object.Position) + from;
        var way = to - from;
        normal = Vector2.Normalize(new(-way.Y, way.X));
    }

    protected override void OnTriggerEnter(Collider other) => Watch(other);

    protected override void OnTriggerStay(Collider other) => Watch(other);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    void Watch(Collider other)
    {
        if (plane is not { Enabled: true } || other.Object != Logic.PlayerCharacter.OrNull()?.Object)
            return;
        if (Vector2.Dot(normal, Flat(other.Object.Position) - point) < 0)
            return;
        var isWanted = albinoActor != null && Logic.PendingActor == albinoActor;
        if (isWanted || (albinoCmb != null && Logic.PendingCombineWith == albinoCmb.Object.Name))
            Logic.ClearAllPendingObjects();
        plane.Enabled = false;
        StdSendCustomEvent.Broadcast("TOO_NEAR");
    }
}
