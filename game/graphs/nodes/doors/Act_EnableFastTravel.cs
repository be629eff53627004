/*
 * Sets FastTravelEnabled on a door given by name or as an object.
 */
namespace Lantern.Graphs;

/// <summary>A door that was gone through once needs no second walk, while this is on.</summary>
[Palette("_QEV/Door", "DOO0 Door Enable Fast Travel")]
public sealed class Act_EnableFastTravel : GraphLogic
{
    public bool Out => true;

    public void In(string doorName, SceneObject? doorObject, bool enabled)
    {
        var named = Lookup.Indexed(doorName)?.Object;
        if (named == null && doorName != "")
            GraphDebug.Error("No Indexable item with that name");
        // A name that is found wins over the object. One that is not found logs an error, yet the
        // call goes on with the object if there is one.
        doorObject = named ?? doorObject.OrNull();
        if (doorObject == null)
            GraphDebug.Error("No door name or door object provided");
        else if (doorObject.Get<Door>() is { } door)
            door.FastTravelEnabled = enabled;
        else
            GraphDebug.Error("The object doesn't have a Door component");
    }
}
