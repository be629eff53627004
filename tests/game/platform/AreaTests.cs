/*
 * Checks which colliders an area notices, what it tells its listener, and how shapes are found at
 * a point. Put builds a thing with a box one unit wide and loads it at once; areas also get a
 * Listener, which writes into the list of the test. Overlaps are told of when a frame runs, while
 * questions to Areas and to the shapes themselves are answered at once. Told empties the list, so
 * each later check sees only what is new.
 */
namespace Lantern.Tests;

public sealed class AreaTests
{
    readonly List<string> heard = [];

    public AreaTests() => TestWorld.Clear();

    /// <summary>Things of a room never set each other off; whoever moves about meets them, but not himself.</summary>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    public void An_area_notices_bodies(bool bodyInside, bool areaMoves, bool notices)
    {
        // The hand never has a body of its own. It is noticed with the guest because it hangs on
        // one that has a body, or because the area itself has one.
        var guest = Put("guest", 0, body: bodyInside);
        var hand = Put("hand", 0, body: false);
        hand.SetParent(guest);
        Put("area", 0, body: areaMoves, trigger: true);
        World.Current.Frame();
        Assert.Equal(notices ? ["guest in", "hand in"] : [], heard);
    }

    [Fact]
    public void Who_leaves_is_told_of_who_is_switched_off_is_forgotten()
    {
        var guest = Put("guest", 0, body: true);
        var area = Put("area", 0, body: false, trigger: true);
        World.Current.Run(3 / 60f);
        // Of three frames the first tells of the entry and the other two of staying.
        Assert.Equal(["guest in", "guest stays", "guest stays"], Told());

        guest.Position = new(5, 0, 0);
        World.Current.Run(2 / 60f);
        // Two frames have run, but leaving is told only once.
        Assert.Equal(["guest out"], Told());

        guest.Position = default;
        World.Current.Frame();
        // Switching the collider off forgets the guest without an exit, so switching it on again
        // brings a second entry. Switching off the guest is silent too, which leaves just two
        // entries in the list.
        area.Get<Collider>()!.Enabled = false;
        World.Current.Frame();
        area.Get<Collider>()!.Enabled = true;
        World.Current.Frame();
        guest.Active = false;
        World.Current.Frame();
        Assert.Equal(["guest in", "guest in"], Told());
    }

    [Fact]
    public void An_area_that_shuts_behind_one_is_not_entered_by_the_other()
    {
        Put("guest", 0, body: true);
        Put("cat", 0, body: true);
        // The listener switches its own collider off during the first entry. The cat lies there in
        // the same frame but must not be told of, nor may the guest be said to stay.
        Put("area", 0, body: false, trigger: true).Get<Listener>()!.Shuts = true;
        World.Current.Run(.1f);
        Assert.Equal(["guest in"], heard);
    }

    [Fact]
    public void Whoever_is_told_may_bring_in_new_things_and_look_for_them()
    {
        Put("guest", 0, body: true);
        // The crow is loaded while the area is still telling of the guest, and the search right
        // after must already find it.
        Put("area", 0, body: false, trigger: true).Get<Listener>()!.Then = () =>
        {
            Put("crow", 5, body: false).Layer = "Interactive";
            heard.Add(World.Current.Areas.At(new(5, 0), "Interactive")[0].Object.Name);
        };
        World.Current.Frame();
        Assert.Equal(["guest in", "crow"], heard);
    }

    [Fact]
    public void What_lies_at_a_point_the_nearest_first()
    {
        Put("floor", 0, body: false).Layer = "Default";
        foreach (var name in new[] { "cup", "saucer", "table" })
            Put(name, 0, body: false).Layer = "Interactive";
        Put("off", 0, body: false).Layer = "Interactive";
        World.Current.Find("off")!.Get<Collider>()!.Enabled = false;
        // All lie at the same place, so the one loaded last counts as nearest. The limit of 2
        // drops the cup, the floor is on another layer, and the thing with its collider off is
        // passed over.
        Assert.Equal(["table", "saucer"], World.Current.Areas.At(new(.4f, -.4f), "Interactive", 2).Select(found => found.Object.Name));
        Assert.Empty(World.Current.Areas.At(new(.6f, 0), "Interactive"));
        // each is one unit wide, and now taken for 1.4
        Assert.Equal((3, 0), (Beside(.6f), Beside(.8f)));

        static int Beside(float x) => World.Current.Areas.At(new(x, 0), "Interactive", new Collider[4], least: 1.4f);
    }

    [Fact]
    public void Shapes_go_with_their_objects()
    {
        // Mirrored, doubled and then turned by 90 degrees, a point (x, y) comes to (-2y, -2x). The
        // circle thus has its middle at (0, -2) and a radius of 1, the edge runs from (2, 0) to
        // (-2, 0), and the triangle has its corners at (0, 0), (0, -2) and (-2, 0).
        var thing = new SceneObject("thing") { LocalScale = new(-2, 2, 1), LocalRotation = new(0, 0, 90) };
        var circle = thing.Add(new CircleCollider { Radius = .5f, Offset = new(1, 0) });
        var edge = thing.Add(new EdgeCollider { Points = [new(0, -1), new(0, 1)] });
        var triangle = thing.Add(new PolygonCollider { Points = [new(0, 0), new(1, 0), new(0, 1)] });
        World.Current.Load(thing);
        Assert.True(circle.Contains(new(0, -2.9f)) && !circle.Contains(new(.8f, -2.8f)));
        Assert.True(triangle.Contains(new(-.5f, -.5f)) && !triangle.Contains(new(.5f, .5f)));
        Assert.True(edge.Touches(triangle) && !edge.Touches(circle) && triangle.Touches(circle));
        thing.Position = new(10, 0, 0);
        // No frame has run since the move; shapes follow their object at once.
        Assert.True(circle.Contains(new(10, -2)));
    }

    string[] Told()
    {
        string[] told = [.. heard];
        heard.Clear();
        return told;
    }

    SceneObject Put(string name, float x, bool body, bool trigger = false)
    {
        var thing = new SceneObject(name) { Position = new(x, 0, 0) };
        thing.Add(new BoxCollider { IsTrigger = trigger });
        if (body)
            thing.Add(new RigidBody());
        if (trigger)
            thing.Add(new Listener { Heard = heard });
        World.Current.Load(thing);
        return thing;
    }

    sealed class Listener : Behaviour
    {
        public List<string> Heard { get; init; } = [];
        public bool Shuts { get; set; }
        public Action? Then { get; set; }

        /// <summary>
        /// The order counts: the entry is noted before Then runs, so whatever Then adds to the list
        /// comes after it.
        /// </summary>
        protected override void OnTriggerEnter(Collider other)
        {
            Heard.Add(other.Object + " in");
            Then?.Invoke();
            if (Shuts)
                Get<Collider>()!.Enabled = false;
        }

        protected override void OnTriggerStay(Collider other) => Heard.Add(other.Object + " stays");

        protected override void OnTriggerExit(Collider other) => Heard.Add(other.Object + " out");
    }
}
