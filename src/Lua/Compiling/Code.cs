namespace Quorvin.Lua.Compiling;

// Compiled functions, by the number of their parameters.
delegate LuaValue Code0(LuaFunction self);
delegate LuaValue Code1(LuaFunction self, LuaValue a);
delegate LuaValue Code2(LuaFunction self, LuaValue a, LuaValue b);
delegate LuaValue Code3(LuaFunction self, LuaValue a, LuaValue b, LuaValue c);
delegate LuaValue Code4(LuaFunction self, LuaValue a, LuaValue b, LuaValue c, LuaValue d);
delegate LuaValue Code5(LuaFunction self, LuaValue a, LuaValue b, LuaValue c, LuaValue d, LuaValue e);
delegate LuaValue Code6(LuaFunction self, LuaValue a, LuaValue b, LuaValue c, LuaValue d, LuaValue e, LuaValue f);

/// With more parameters or any number of them.
delegate LuaValue CodeMany(LuaFunction self, LuaValue[] arguments);
