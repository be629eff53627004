namespace Lantern;

public sealed class CustomInputManagerFilter : InputManagerFilter
{
    readonly Func<Behaviour, bool> _func;

    public CustomInputManagerFilter(Func<Behaviour, bool> func) =>
        _func = func ?? throw new ArgumentNullException(nameof(func), "You have to provide a delgate method in order to use this filter");

    public bool ApplyFilter(Behaviour obj) => _func(obj);
}
