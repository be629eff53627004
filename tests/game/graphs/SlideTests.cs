/*
 * Tries the components that swap one picture for another when an event is broadcast. The
 * constructor opens a fresh world with two pictures; a test adds a component to the second, points
 * it at the first and lets one frame pass before it calls. After that it moves time on in small
 * steps and looks at the renderers of the pictures and their parts.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

/// <summary>Slideshows, which run on events named after their pictures.</summary>
public sealed class SlideTests
{
    readonly SceneObject first;
    readonly SceneObject second;

    public SlideTests()
    {
        TestWorld.Open();
        (first, second) = (Picture("first"), Picture("second"));
    }

    /// <summary>Each in its own way: at once or in the dark, whole or in parts.</summary>
    [Theory]
    [InlineData(typeof(QEV_opening_event_showimage_Component), true)]
    [InlineData(typeof(QEV_opening_event_showimage_hide_two_Component), false)]
    [InlineData(typeof(opening_custom_event_showimage_Component), false)]
    [InlineData(typeof(opening_event_showimage_hide_two_objects_Component), false)]
    [InlineData(typeof(opening1_custom_event_showimage_Component), true)]
    public void A_picture_takes_the_place_of_the_one_before(Type step, bool inTheDark)
    {
        var slide = (GraphComponent)Activator.CreateInstance(step)!;
        // The steps share no common property for the picture to hide, so whatever begins with
        // IMAGE is set by reflection. This happens before the component is added to its object.
        foreach (var hidden in step.GetProperties().Where(property => property.Name.StartsWith("IMAGE")))
            hidden.SetValue(slide, first);
        second.Add(slide);
        // The second picture's part starts out unseen, so that seeing it later is the work of the
        // event.
        second.Children[0].Get<SpriteRenderer>()!.Enabled = false;
        World.Current.Frame();

        // Two near misses, a shortened name and one of another picture with a space, must leave
        // everything as it was.
        Call("SHOWsecon");
        Call("SHOW first");
        World.Current.Run(1);
        Assert.Equal((true, false), (IsWhole(first), IsShown(second)));

        Call("SHOWsecond");
        // A step that works in the dark has not swapped yet at the moment of the call; the others
        // have. By .3 seconds later both kinds must have done it.
        Assert.Equal(!inTheDark, IsShown(second));
        World.Current.Run(.3f);
        Assert.Equal((false, true), (IsWhole(first), IsShown(second)));
        World.Current.Run(.3f);
        Assert.Empty(TestWorld.Errors);
    }

    [Fact]
    public void The_title_ends_in_a_dark_that_nobody_skips()
    {
        // Nothing passes this object to the title step, so its name is the link between them.
        var skip = Place("Skip_opening");
        second.Add(new opening_event_QEVLogo_Component { IMAGE_TO_HIDE = first });
        World.Current.Frame();
        Call("IMAGE_QEV");
        World.Current.Run(4.5f);
        Assert.Null(World.Current.Find("Skip_opening").OrNull()?.Parent);
        World.Current.Run(1);
        Assert.True(skip.IsDestroyed);
    }

    static void Call(string name) => StdSendCustomEvent.Broadcast(name);

    /// <summary>With one part, which is what is seen of it.</summary>
    static SceneObject Picture(string name)
    {
        var picture = Place(name, new ObjectDeactivable());
        var part = Place(name + "_part", new ObjectDeactivable(), new SpriteRenderer(), new Animator());
        part.SetParent(picture);
        picture.Add(new SpriteRenderer());
        return picture;
    }

    /// <summary>
    /// Needs the picture's own renderer as well as the part's. Steps may hide either, so the first
    /// picture counts as gone when one of the two is off.
    /// </summary>
    static bool IsWhole(SceneObject picture) => picture.Get<SpriteRenderer>()!.Enabled && IsShown(picture);

    /// <summary>
    /// Reads the first child, so the part has to be attached before this is asked.
    /// </summary>
    static bool IsShown(SceneObject picture) => picture.Children[0].Get<SpriteRenderer>()!.Enabled;
}
