namespace Lantern.Art;

/// <summary>What stands in the city of episode 5.</summary>
public static class Ep5CityProps
{
    public static Cut Safe() => new Cut().Box(-120, 0, 240, 460).Lift.Box(-100, 20, 200, 420).Put(Wheel(), 0, 240, .2f);

    public static Cut WornMask() => new Cut().Put(Items.Mask(), 8, -36, .7f);

    /// <summary>The straw figure that the machine keeps breathing.</summary>
    public static Cut Understudy(bool masked) =>
        Chair().Put(((masked ? People.Patient with { Mask = new(WornMask) } : People.Patient) with { Hat = Hat.Hood }).Draw(Pose.Seated), 0, 0);
}
