namespace Lantern;

static class AnimatorFacing
{
    /// <summary>Auto leaves the character as it stands.</summary>
    public static void Face(this Animator animator, Orientation orientation)
    {
        if (orientation == Orientation.Auto || !Enum.IsDefined(orientation))
            return;
        animator.SetFloat("x", orientation is Orientation.NormalLeft or Orientation.UpLeft ? -1 : 1);
        animator.SetFloat("y", orientation is Orientation.NormalLeft or Orientation.NormalRight ? -1 : 1);
    }
}
