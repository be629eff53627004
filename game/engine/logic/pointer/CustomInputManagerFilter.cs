namespace Lantern;

public sealed class CustomInputManagerFilter : InputManagerFilter
{
    readonly Func<Behaviour, bool> func;

    public CustomInputManagerFilter(Func<Behaviour, bool> func) =>
        this.func = func ?? throw new ArgumentNullException(nameof(func), "You have to provide a delgate method in order to use this filter");

    public bool ApplyFilter(Behaviour obj) => func(obj);
}
