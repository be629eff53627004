/*
 * Tests the people of the long hall: how they are added and found, where they look, how one
 * follows another, and how tints, mirrors and shadows take after them. The constructor clears the
 * world, builds the guesthouse and enters the hall before it looks up the guest, who is there only
 * once the room is. Directions are read from the animator's x and y, where 1 is right or up and -1
 * left or down. Followers, tints, mirrors and shadows name their person by a string and do their
 * work as frames run.
 */
using System.Numerics;

namespace Lantern.Tests;

/// <summary>A guest in the long hall, and what can be asked of him.</summary>
public sealed class PeopleTests
{
    readonly CharacterMovement guest;

    public PeopleTests()
    {
        TestWorld.Clear();
        Rooms.Guesthouse.Build(GameBootstrap.Open(new Machine()));
        TestWorld.Enter("house_hall");
        guest = People.Find("Guest")!.Get<CharacterMovement>()!;
    }

    static CharacterManager People => GameManager.Instance.Characters;

    static float X(Behaviour person) => person.Get<Animator>()!.GetFloat("x");

    static float Y(Behaviour person) => person.Get<Animator>()!.GetFloat("y");

    [Fact]
    public void People_come_from_the_rooms_cast_and_look_as_their_place_says()
    {
        var place = new SceneObject("place") { Position = new(1, -2, 0) };
        var second = People.AddCharacter("porter", place)!;
        // Without a SpawnPoint he looks down to the right; with one, further below,
        // LookAtDirection decides.
        Assert.Equal((1, -1), (X(second), Y(second)));
        Assert.Equal("porter(Clone)", second.Object.Name);

        place.Add(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.UpLeft });
        People.Destroy("Porter");
        var third = People.AddCharacter("porter", place)!;
        Assert.Equal((-1, 1), (X(third), Y(third)));
        Assert.Same(third, People.Find("Porter"));

        // A name that is not in the cast gives null and does not throw.
        Assert.Null(People.AddCharacter("nobody", place));
        People.DestroyAll();
        Assert.Null(People.Find("Porter"));
    }

    [Fact]
    public void He_turns_to_what_is_to_be_looked_at()
    {
        // The sign counts, not the size, and a zero keeps what was there: -.01 turns x to -1, and
        // the next call leaves x alone and turns y to 1.
        guest.SetAnimVelocity(-.01f, 0);
        guest.SetAnimVelocity(0, .3f);
        Assert.Equal((-1, 1), (X(guest), Y(guest)));

        var aside = new SceneObject("aside") { Position = guest.Object.Position + new Vector3(1, -1, 0) };
        var thing = new SceneObject("thing") { Position = guest.Object.Position - new Vector3(5, 0, 0) };
        thing.Add(new InteractiveObject { LookAt = aside });
        // The thing lies 5 to the left, and he looks at the thing itself although LookAt is set.
        // Once it has an IndexableItem, he looks at the LookAt object instead, down to the right.
        guest.LookAt(thing);
        Assert.Equal(-1, X(guest));
        thing.Add(new IndexableItem());
        guest.LookAt(thing);
        Assert.Equal((1, -1), (X(guest), Y(guest)));
    }

    [Fact]
    public void Whoever_follows_keeps_his_place_beside_the_other()
    {
        var porter = People.Find("Porter")!;
        var follower = porter.Object.Add(new CharacterFollow { CharToFollow = "Guest" });
        World.Current.Frame();
        Vector2? sent = null;
        follower.Get<CharacterMovement>()!.OnTargetSet += target => sent = (Vector2)target!;
        follower.Get<CharacterMovement>()!.LockY = true;
        // Measured before the guest sets off, since this distance is what the follower has to
        // keep.
        var (place, aside) = (porter.Object.Position, porter.Object.Position - guest.Object.Position);
        guest.SetDestination(new(3, -2));
        World.Current.Run(.1f);
        // The follower does not set off at once: nothing is sent after .1 seconds, but a target is
        // there by .9.
        Assert.Null(sent);
        World.Current.Run(.8f);
        // x is the guest's goal of 3 plus the old distance. LockY keeps y at the porter's own
        // height, whatever the goal's -2 says.
        Assert.Equal(new Vector2(3 + aside.X, place.Y), sent);
    }

    [Fact]
    public void Tints_colour_the_paper_or_else_the_picture()
    {
        var red = new Color(1, 0, 0);
        var looks = guest.Get<SpriteRenderer>()!;
        var tint = guest.Object.Add(new CharacterTint { CharacterName = "Guest", Tint = red });
        World.Current.Frame();
        Assert.Equal((red, Color.White), (looks.Material.GetColor("_Multiplycolor"), looks.Color));

        // Changing the field alone does nothing; the colours move at the next frame after Refresh,
        // which also sets the multiplied colour back to white.
        tint.isAdditive = true;
        World.Current.Frame();
        Assert.Equal(Color.Black, looks.Material.GetColor("_Additivecolor"));
        tint.Refresh();
        World.Current.Frame();
        Assert.Equal((red, Color.White), (looks.Material.GetColor("_Additivecolor"), looks.Material.GetColor("_Multiplycolor")));

        // A bare material lacks the colours of the paper, so the tint falls to the renderer's own
        // colour.
        looks.Material = new();
        tint.Refresh();
        World.Current.Frame();
        Assert.Equal(red, looks.Color);
    }

    [Fact]
    public void Mirrors_show_him_from_the_other_side()
    {
        var aside = Load(new MirrorCharacter { CharacterName = "Guest" });
        var behind = Load(new MirrorCharacterOldLady { CharacterName = "Guest", YOffset = 1 });
        guest.Object.LocalScale = new(1.2f, 1.2f, 1);
        guest.SetAnimVelocity(1, -1);
        World.Current.Run(.2f);
        var place = guest.Object.Position;
        // The mirror lies at x 2.5: a guest at 2 would be shown at 3. The scale's x changes its
        // sign, which turns the picture round.
        Assert.Equal(place with { X = 5 - place.X }, aside.Object.Position);
        Assert.Equal(new(-1.2f, 1.2f, 1), aside.Object.LocalScale);
        Assert.Same(guest.Get<SpriteRenderer>()!.Sprite, aside.Get<SpriteRenderer>()!.Sprite);

        Assert.Equal(place + new Vector3(-10, 1, 0), behind.Object.Position);
        guest.SetAnimVelocity(-1, 1);
        World.Current.Run(.2f);
        // The guest now looks up to the left, and this picture of him is kept. When he turns down
        // to the right again, the mirror behind him must show this very one, the opposite of his
        // own.
        var back = guest.Get<SpriteRenderer>()!.Sprite;
        Assert.NotSame(back, behind.Get<SpriteRenderer>()!.Sprite);
        Assert.False(behind.Get<SpriteRenderer>()!.FlipX);
        guest.SetAnimVelocity(1, -1);
        World.Current.Run(.2f);
        Assert.Same(back, behind.Get<SpriteRenderer>()!.Sprite);

        static T Load<T>(T mirror)
            where T : Behaviour
        {
            var thing = new SceneObject("mirror");
            thing.Add(new SpriteRenderer());
            thing.Add(mirror);
            World.Current.Load(thing);
            return mirror;
        }
    }

    /// <summary>Which way it falls, how far, and where its feet and head lie from its middle.</summary>
    [Theory]
    [InlineData(1, 0, 1, -.25f, -.349f, 1.35f, -.4f)]
    [InlineData(1, 1, 1, -.25f, -.2f, 1.35f, -1.2f)]
    [InlineData(0, 1, 1, 0, -.17f, 0, -1.3f)]
    [InlineData(0, -1, 1, 0, -.53f, 0, .6f)]
    [InlineData(2.4142137f, 1, 3, -.5f, -.549f, 2.7f, -1.6f)]
    [InlineData(1, 0, -.5f, 0, 0, 0, 0)]
    public void A_shadow_falls_away_from_its_light(float x, float y, float length, float feetX, float feetY, float headX, float headY)
    {
        var place = guest.Object.Position;
        // The light stands at the guest's place less (x, y), so the shadow falls towards (x, y).
        var light = new SceneObject("light") { Position = place - new Vector3(x, y, 0) };
        var thing = new SceneObject("shadow");
        var sheet = thing.Add(ShadowQuad.NewSheet());
        var shadow = thing.Add(
            new CharacterShadow
            {
                CharacterName2 = "Guest",
                LightPoint = light,
                ShadowLengthRatio = length,
            }
        );
        World.Current.Load(thing);
        World.Current.Frame();

        var corners = sheet.Mesh.Vertices;
        // Corners 0 and 2 are the feet, left and right; 1 and 3 are the head, right and left. Each
        // pair lies half a unit to either side of its middle.
        Near(new(feetX - .5f, feetY, 0), corners[0]);
        Near(new(headX + .5f, headY, 0), corners[1]);
        Near(new(feetX + .5f, feetY, 0), corners[2]);
        Near(new(headX - .5f, headY, 0), corners[3]);
        // A length of 3 counts as 2, so feetX and headX are twice those at length 1: -.5 for -.25
        // and 2.7 for 1.35. A length of -.5 counts as 0, and feet and head fall together.
        Assert.Equal(Math.Clamp(length, 0, 2), shadow.ShadowLengthRatio);
        // The place depends on the length as given, before it is limited: below 0 the sheet moves
        // up by 1.05, above 2 down by as much.
        var middle = length switch
        {
            < 0 => new Vector3(0, 1.05f, 0),
            > 2 => new(0, -1.05f, 0),
            _ => new(.0398f, .0525f, 0),
        };
        Near(place + middle, thing.Position);

        static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < .001f, $"{expected} {actual}");
    }
}
