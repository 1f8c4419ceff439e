namespace Engine;

// A component that carries one of these is told; the nearest one upwards from the touched object is asked.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// <summary>At the press, before anyone knows whether a drag will follow.</summary>
public interface IInitialiseDrag { void OnInitialiseDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// <summary>The wheel turned over it; away from the player above 0.</summary>
public interface IWheel { void OnWheel(float notches); }

/// <summary>Something draggable was let go over this one.</summary>
public interface IDrop { void OnDrop(PointerEvent e); }

public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
