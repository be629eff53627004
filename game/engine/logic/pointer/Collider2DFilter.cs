namespace Lantern;

/// <summary>The player reaches only what lies within this area, for as long as it is switched on.</summary>
public sealed class Collider2DFilter : Behaviour, InputManagerFilter
{
    readonly Dictionary<string, SceneObject> insideObjects = [];

    public bool ApplyFilter(Behaviour obj) => insideObjects.ContainsKey(obj.Object.Name);

    protected override void OnEnable() => this.WhenReady(() => GameManager.Instance.Input.CurrentFilter = this);

    protected override void OnDisable()
    {
        if (GameManager.Instance.Input is { } pointer && pointer.CurrentFilter == this)
            pointer.CurrentFilter = null;
    }

    protected override void OnTriggerEnter(Collider other) => insideObjects[other.Object.Name] = other.Object;

    protected override void OnTriggerExit(Collider other) => insideObjects.Remove(other.Object.Name);
}
